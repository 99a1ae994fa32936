/// <summary>Marks what a widget view can show.</summary>
public interface IModel;
