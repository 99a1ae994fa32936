namespace Vantor;

/// <summary>Flies from a point to a point, step by step.</summary>
public interface ISeqObject
{
    Transform GetTransform();
    Vector3 GetStartPos();
    Vector3 GetDestPos();
    Vector3 GetCurPos();
}

/// <summary>Flies from a point to an object, wherever that goes meanwhile.</summary>
public interface ISeqObjectEx
{
    SpriteRenderer GetRender();
    Transform GetTransform();
    Vector3 GetStartPos();
    Transform GetEndTarget();
    Vector3 GetCurPos();
}
