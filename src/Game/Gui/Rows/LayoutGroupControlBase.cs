/*
 * AddControl hangs an object under the layout group found beside this component and then runs
 * setUp on it. Subclasses choose the kind of layout by the type argument and may override
 * OnAddControl.
 */
namespace App.GUI;

/// <summary>Adds things to the layout beside it.</summary>
public abstract class LayoutGroupControlBase<TLayoutGroup> : Component where TLayoutGroup : LayoutGroup
{
    public TLayoutGroup? LayoutGroup { get; private set; }

    public void AddControl(SceneObject control, Action<SceneObject>? setUp = null)
    {
        // AddControl may be called before OnCreated has run, so the group is looked for here too.
        if (!LayoutGroup.Exists())
            LayoutGroup = Find<TLayoutGroup>();
        OnAddControl(control, setUp);
    }

    protected virtual void OnAddControl(SceneObject control, Action<SceneObject>? setUp)
    {
        control.SetParent(LayoutGroup!.Object, keepWorldPose: false);
        // Runs last, so setUp finds the control already in its place.
        setUp?.Invoke(control);
    }

    protected override void OnCreated() => LayoutGroup = Find<TLayoutGroup>();
}

public class HorizontalLayoutGroupControl : LayoutGroupControlBase<HorizontalLayout>;

public class VerticalLayoutGroupControl : LayoutGroupControlBase<VerticalLayout>;

/// <summary>The heads of a table's columns.</summary>
public sealed class HeaderLayoutGroupControl : HorizontalLayoutGroupControl;

/// <summary>The rows of a table.</summary>
public sealed class DataRowsLayoutGroupControl : VerticalLayoutGroupControl;
