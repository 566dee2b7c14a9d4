namespace Engine.Animation;

/// <summary>How often a body is posed. What nobody can see only lives on as a state machine.</summary>
internal static class PoseRate
{
    /// <summary>Up to here (in metres, for a person) every frame is worth it; twice as far every second one, and so on.</summary>
    const float FullDetail = 35;
    const int Slowest = 6;

    /// <summary>Posed every so many frames; 0 for not at all.</summary>
    public static int Of(SceneObject body)
    {
        // Nothing is being drawn at all: rules and tests see exact bodies.
        if (RenderWorld.Views.Count == 0)
            return 1;
        var center = body.Transform.Position + Vector3.UnitY;
        var room = Bounds.Around(center, new(6));
        var nearest = float.MaxValue;
        foreach (var view in RenderWorld.Views)
            if (view.Volume.Sees(room) && view.Shows(room, body.Layer, 0, float.MaxValue))
                nearest = MathF.Min(nearest, Vector3.Distance(view.Eye, center) * view.Camera.HalfHeight);
        return nearest == float.MaxValue ? 0 : Math.Clamp((int)(nearest / FullDetail) + 1, 1, Slowest);
    }
}
