using App.Util.Ads;

namespace App.Scenery;

/// <summary>A board whose picture is gone far from the camera, once nobody has looked at it for a while.</summary>
public sealed class GadsmeOpt : Component
{
    const float SecondsBetweenChecks = 1, SecondsUnseen = 45;

    /// <summary>What the network sends, and what is there without it.</summary>
    public SceneObject? Obj, Obj2;

    /// <summary>In metres.</summary>
    public int maxDistance = 80;

    Renderer? board;

    bool IsNear =>
        ServiceLocator.GetGameObject(Tags.MainCamera).OrNull() is not { } eye
        || Vector3.Distance(eye.Transform.Position, Transform.Position) <= maxDistance;

    SceneObject? Shown => GadsmeCustomInteraction.GadsmeHasAds ? Obj : Obj2;

    protected override void OnCreated()
    {
        if (IsNear)
            return;
        Obj.SetActiveSafe(false);
        Obj2.SetActiveSafe(false);
    }

    protected override void OnFirstFrame()
    {
        board = Find<Renderer>();
        Invoke(Check, SecondsBetweenChecks, every: SecondsBetweenChecks);
    }

    void Check()
    {
        if (IsNear)
            Shown.SetActiveSafe(true);
        else
            CheckFromAfar();
    }

    void CheckFromAfar()
    {
        if (board.Exists() && board.IsVisible)
        {
            Shown.SetActiveSafe(true);
            CancelInvoke(Hide);
        }
        else if (Obj.Exists() && !IsInvoking(Hide))
            Invoke(Hide, SecondsUnseen);
    }

    void Hide()
    {
        if (GadsmeCustomInteraction.GadsmeHasAds)
            Obj.SetActiveSafe(false);
        Obj2.SetActiveSafe(false);
    }
}
