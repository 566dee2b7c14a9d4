/*
 * A part of the display that draws itself from vars. After Initialize it appears when enabled or
 * at the next LateUpdateCall: OnShow, then a forced OnRefresh. Later calls refresh without force,
 * and OnRefresh asks VarIsDirty what has changed. Disabling calls OnHide, and the next appearance
 * starts anew.
 */
namespace App.GUI;

public abstract class AbstractSnippet<VarsType> : Component, ISnippet where VarsType : class
{
    protected VarsType vars = null!;
    DirtyStamp lastRefreshStamp;
    bool forcedRefreshRunning, onInitializeCalled, onShowCalled;

    public virtual void Initialize(object vars)
    {
        // Throws if the object is not a VarsType.
        this.vars = (VarsType)vars;
        onInitializeCalled = true;
        Guarded.Run(this, false, static (snippet, _) => snippet.OnInitialize());
    }

    public virtual void LateUpdateCall()
    {
        if (!IsActiveAndEnabled)
            return;
        if (onShowCalled)
            Refresh(force: false);
        else
            Appear();
    }

    protected override void OnEnabled()
    {
        // Enabled before Initialize there are no vars to draw yet, so LateUpdateCall makes up for
        // it.
        if (onInitializeCalled)
            Appear();
    }

    protected override void OnDisabled()
    {
        if (!onShowCalled)
            return;
        onShowCalled = false;
        Guarded.Run(this, false, static (snippet, _) => snippet.OnHide());
    }

    protected virtual void OnInitialize() { }

    protected virtual void OnShow() { }

    protected virtual void OnHide() { }

    protected virtual void OnRefresh(bool force) { }

    /// <summary>Whether one of them has changed since this part drew itself last.</summary>
    protected bool VarIsDirty(params ReadOnlySpan<AbstractVar> candidates) =>
        forcedRefreshRunning || AbstractVar.AnyIsDirty(candidates, lastRefreshStamp);

    void Appear()
    {
        // Set before OnShow, so that a failure there isn't repeated in every frame.
        onShowCalled = true;
        Guarded.Run(this, false, static (snippet, _) => snippet.OnShow());
        Refresh(force: true);
    }

    void Refresh(bool force)
    {
        forcedRefreshRunning = force;
        // The stamp moves on only after a refresh that succeeded; otherwise the same changes still
        // count as dirty next time.
        if (Guarded.Run(this, force, static (snippet, force) => snippet.OnRefresh(force)))
            lastRefreshStamp = DirtyStamp.FetchStamp();
        forcedRefreshRunning = false;
    }
}
