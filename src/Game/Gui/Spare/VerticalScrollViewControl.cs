/*
 * Copies the template's object, lets the caller fill the copy through its T component, then puts
 * it into the layout.
 */
namespace App.GUI;

/// <summary>A list that makes its entries from a template.</summary>
public sealed class VerticalScrollViewControl : Component
{
    public Component controlTemplate = null!;
    public VerticalLayout verticalLayoutGroup = null!;

    public void CreateControl<T>(Action<T> setControl) where T : class
    {
        var control = controlTemplate.Object.Instantiate();
        setControl(control.Find<T>()!);
        AddControl(control);
    }

    public void AddControl(SceneObject control)
    {
        control.SetParent(verticalLayoutGroup.Object);
        // Set after the parent, so the entry ends at scale one whatever it had before.
        control.Transform.LocalScale = Vector3.One;
    }
}
