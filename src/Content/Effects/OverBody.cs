using App.Player;

namespace Content.Effects;

/// <summary>Keeps a sign over somebody's body, also while that flies or lies away from where he stood.</summary>
sealed class OverBody : Component
{
    /// <summary>Metres over his feet, and over his hips while he lies.</summary>
    const float Standing = 2.25f, Lying = 1.2f;

    RagdollHelper? body;

    protected override void OnEnabled() => body = Object.Parent.OrNull()?.Find<RagdollHelper>();

    protected override void OnLateFrame()
    {
        if (body.Exists())
            Transform.Position = body.Whereabouts + Vector3.UnitY * (body.VeryRagdolled ? Lying : Standing);
    }
}
