namespace Engine.Rendering;

/// <summary>The sun, shining along its object's forward direction, or a lamp that shines to all sides.</summary>
public sealed class Light : Component
{
    public bool isSun;

    public Color color = Color.White;

    public float intensity = 1;

    /// <summary>How far a lamp reaches, in metres.</summary>
    public float range = 10;

    /// <summary>Whether the scene has sunlight at all. Halls do without by a sun of intensity 0.</summary>
    public static bool IsSunny => Sun.OrNull() is not { intensity: 0 };

    public static Light? Sun
    {
        get
        {
            for (var i = RenderWorld.Lights.Count - 1; i >= 0; i--)
                if (RenderWorld.Lights[i].isSun)
                    return RenderWorld.Lights[i];
            return null;
        }
    }

    protected override void OnEnabled() => RenderWorld.Lights.Add(this);

    protected override void OnDisabled() => RenderWorld.Lights.Remove(this);
}
