using System.Collections;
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
    Routine? handle;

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
        StartRoutine(KeepChecking());
    }

    IEnumerator KeepChecking()
    {
        while (true)
        {
            yield return new WaitSeconds(SecondsBetweenChecks);
            if (IsNear)
                Shown.SetActiveSafe(true);
            else
                CheckFromAfar();
        }
    }

    void CheckFromAfar()
    {
        if (board.Exists() && board.IsVisible)
        {
            Shown.SetActiveSafe(true);
            StopRoutine(handle);
            handle = null;
        }
        else if (Obj.Exists() && handle is null)
            handle = StartRoutine(HideLater());
    }

    IEnumerator HideLater()
    {
        yield return new WaitSeconds(SecondsUnseen);
        if (GadsmeCustomInteraction.GadsmeHasAds)
            Obj.SetActiveSafe(false);
        Obj2.SetActiveSafe(false);
        handle = null;
    }
}
