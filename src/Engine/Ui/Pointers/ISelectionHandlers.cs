namespace Engine.Ui;

/// <summary>Told when its object becomes the selected one.</summary>
public interface ISelected : IEngineObject
{
    void OnSelected();
}

/// <summary>Told when something else, or nothing, becomes the selected one.</summary>
public interface IDeselected : IEngineObject
{
    void OnDeselected();
}
