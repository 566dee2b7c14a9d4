namespace App.Bosses;

/// <summary>Shows a part of the body, an effect for instance, while a state plays.</summary>
public sealed class ShowWhilePlaying : StateScript
{
    /// <summary>The name of an object below the animator's own, if it has such a one.</summary>
    public string part = "";

    /// <summary>0 for as long as the state lasts.</summary>
    public float seconds;

    readonly DurationTimer timer = new();
    SceneObject? shown;

    public override void OnEnter(Animator animator, PlayingState state, int layer)
    {
        shown = shown.Exists() ? shown : Find(animator.Object);
        shown.SetActiveSafe(true);
        if (seconds > 0)
            timer.Run(seconds);
    }

    public override void OnUpdate(Animator animator, PlayingState state, int layer)
    {
        if (timer.Done())
            Hide();
    }

    public override void OnExit(Animator animator, PlayingState state, int layer) => Hide();

    SceneObject? Find(SceneObject below)
    {
        foreach (var child in below.Children)
            if (child.Name == part)
                return child;
            else if (Find(child).OrNull() is { } deeper)
                return deeper;
        return null;
    }

    void Hide()
    {
        timer.Stop();
        shown.SetActiveSafe(false);
    }
}
