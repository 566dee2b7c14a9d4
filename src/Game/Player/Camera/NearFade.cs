namespace App.Player;

/// <summary>Fades somebody whom a wall brings right before the camera, so that nobody sees him from inside.</summary>
sealed class NearFade
{
    /// <summary>Metres from the camera to the middle line of his body.</summary>
    const float Gone = 0.45f, Whole = 1.1f;

    const float Height = 1.8f;

    readonly List<Renderer> renderers = [];
    readonly MaterialOverrides faded = new();

    public void Update(SceneObject? person, Vector3 eye)
    {
        var alpha = person.Exists() ? Maths.InverseLerp(Gone, Whole, DistanceTo(person.Transform, eye)) : 1;
        if (alpha >= 1)
        {
            End();
            return;
        }
        if (renderers.Count == 0)
            Begin(person!);
        faded.color = Color.White with { A = alpha };
        foreach (var renderer in renderers)
            if (renderer.Exists())
                renderer.Overrides = faded;
    }

    public void End()
    {
        foreach (var renderer in renderers)
            if (renderer.Exists())
                renderer.Overrides = null;
        renderers.Clear();
    }

    /// <summary>What has a look of its own at the moment keeps it.</summary>
    void Begin(SceneObject person)
    {
        person.FindAllBelow(renderers);
        renderers.RemoveAll(renderer => renderer.Overrides is not null);
    }

    static float DistanceTo(Transform person, Vector3 eye)
    {
        var local = person.InverseTransformPoint(eye);
        return Vector3.Distance(local, new(0, Math.Clamp(local.Y, 0, Height), 0));
    }
}
