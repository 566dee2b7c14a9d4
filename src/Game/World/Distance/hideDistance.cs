namespace App.Util;

/// <summary>
/// Lets somebody who has his place below something else rest while the player is far away: he isn't seen, and nothing on him runs.
/// Whoever stands at the top of the scene comes from a spawner, which looks after that itself.
/// </summary>
public sealed class hideDistance : Component, IResetable
{
    /// <summary>Metres, from the lowest quality of the picture to the highest.</summary>
    static readonly int[] distances = [35, 50, 75, 85];

    /// <summary>Metres; holds where the quality says nothing.</summary>
    public int maxDistance = 50;

    /// <summary>Seconds between two looks at the distance.</summary>
    public int interval = 2;

    readonly List<Component> comps = [], componentsEnabled = [];
    readonly List<Transform> children = new(128);
    Transform? player;
    float nextTime, playerDistance;
    bool stop = true, visible = true;

    /// <summary>It may be switched off. People and what one can use may not, only what hangs below them.</summary>
    public static bool IsValidObject(Transform transform) => transform.Object.Tag is not (Tags.Enemy or Tags.Interaction);

    public void ResetStates() => ResetStats();

    /// <summary>Shows everything, and looks no further until it is switched on again.</summary>
    public void ResetStats()
    {
        Show();
        stop = true;
        nextTime = Time.Now + interval;
    }

    protected override void OnCreated()
    {
        player = World.FindByTag(Tags.Player).OrNull()?.Transform;
        var optimalNum = ServiceLocator.Get<SaveEntities>().OrNull()?.SettingsSave.graphicQuality ?? -1;
        if (optimalNum >= 0 && optimalNum < distances.Length)
            maxDistance = distances[optimalNum];
        // What stands in the way or is drawn goes with its object.
        comps.AddRange(Object.Components.Where(
            component => component != this && component is not (Collider or Body or Renderer or LodGroup)));
        Collect(Object);
    }

    protected override void OnEnabled()
    {
        stop = false;
        nextTime = Time.Now + interval;
    }

    protected override void OnFrame()
    {
        if (stop || Time.Now < nextTime)
            return;
        nextTime += interval;
        Check();
    }

    protected override void OnDisabled()
    {
        Show();
        stop = true;
    }

    /// <summary>Answers whether to go on; a bone that can fall ends it. The carrier itself stays, or nobody could bring him back.</summary>
    bool Collect(SceneObject at)
    {
        if (at.Tag == Tags.RagdollPart)
            return false;
        if (at != Object && IsValidObject(at.Transform))
            children.Add(at.Transform);
        foreach (var child in at.Children)
            if (child.Active && !Collect(child))
                return false;
        return true;
    }

    void Check()
    {
        if (!Object.Parent.Exists())
            ResetStats();
        else if (player.Exists())
        {
            playerDistance = Vector3.Distance(Transform.Position, player.Position);
            if (playerDistance > maxDistance)
                Hide();
            else
                Show();
        }
    }

    void Hide()
    {
        if (!visible)
            return;
        visible = false;
        foreach (var component in comps)
            if (component.Exists() && component.Enabled)
            {
                componentsEnabled.Add(component);
                component.Enabled = false;
            }
        SetChildren(false);
    }

    void Show()
    {
        if (visible)
            return;
        visible = true;
        foreach (var component in componentsEnabled)
            if (component.Exists())
                component.Enabled = true;
        componentsEnabled.Clear();
        SetChildren(true);
    }

    void SetChildren(bool isActive)
    {
        children.RemoveAll(static child => !child.Exists());
        for (var i = children.Count - 1; i >= 0; i--)
            children[i].Object.Active = isActive;
    }
}
