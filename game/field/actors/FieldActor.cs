using KOL.Vantor.Table;

/// <summary>Somebody or something that a map places on the field. Actors come from a pool: Initialize sets each up anew.</summary>
public abstract class FieldActor : Component
{
    /// <summary>What the save knows of it.</summary>
    public FieldObjectData FieldObjectData { get; private set; }

    /// <summary>Who or what it is.</summary>
    public TableFieldObjectData Data { get; private set; }

    /// <summary>Where the map has it.</summary>
    public Vector3 StartPosition { get; private set; }

    /// <summary>Where it last headed, or zero.</summary>
    public Vector3 Direction { get; protected set; }

    public bool IsLocalPlayer => GetType() == typeof(PlayerFieldActor);

    public virtual Vector3 Position => Transform.Position;
    public Vector3 BackPosition => Position - Direction;

    public virtual void Initialize(FieldObjectData fieldObjectData, Vector3 spawnPosition)
    {
        FieldObjectData = fieldObjectData;
        Data = fieldObjectData.Data;
        StartPosition = spawnPosition;
        SetPosition(spawnPosition);
    }

    /// <summary>Before the map gives it back.</summary>
    public virtual void Release() { }

    /// <summary>Offers the player what there is to do with it now.</summary>
    public virtual void RefreshState() { }

    public void SetPosition(Vector3 position) => Transform.Position = position;

    public bool IsWildCreature() => Data.objType is ObjectiveType.Wild or ObjectiveType.WildForce;

    /// <summary>Somebody still has something to say before the battle.</summary>
    public bool HasPreDialogue() => !string.IsNullOrEmpty(Data.preDialogue) && FieldObjectData.PreDialogue;

    public bool HasPostDialogue() => !string.IsNullOrEmpty(Data.postDialogue);

    /// <summary>Whoever wins against it may catch it.</summary>
    public bool IsBattleCreature() => !string.IsNullOrEmpty(Data.creatureKey);
}
