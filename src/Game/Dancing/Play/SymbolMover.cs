namespace App.Dancing;

/// <summary>
/// A symbol on its way up the screen. It can be hit from the acceptance point on until its way ends; who lets it go by has missed it.
/// </summary>
public sealed class SymbolMover : Component
{
    /// <summary>For as long as something of it can be seen after its end, in seconds.</summary>
    const float SecondsToFade = 1;

    public DancingSymbol symbol;

    /// <summary>Of its lane from the points, in canvas units.</summary>
    public float xOffset;

    /// <summary>How large it is at the end of its way.</summary>
    public float targetScale = 1;
    public ParticleSystem? successParticles;
    public Image symbolImage = null!;

    /// <summary>Seconds since it set out.</summary>
    public float t { get; private set; }

    /// <summary>What it counts as at this moment.</summary>
    public DancingSymbol currentSymbolState { get; private set; } = DancingSymbol.None;

    public bool ended { get; private set; }

    DancingManager game = null!;
    UiRect place = null!;

    public void Init()
    {
        (t, ended, currentSymbolState) = (0, false, DancingSymbol.None);
        (symbolImage.color, symbolImage.Enabled) = (Color.White, true);
        game.activeSymbolObjects.Add(this);
        Move(0);
    }

    public void Success()
    {
        if (ended)
            return;
        successParticles.OrNull()?.Play();
        (symbolImage.color, symbolImage.Enabled) = (Color.White with { A = 0 }, false);
        End();
        game.Success();
    }

    public void Failure()
    {
        if (ended)
            return;
        End();
        game.Failure();
    }

    public void Cleanup()
    {
        CancelInvoke(Cleanup);
        Find<CachedItem>()!.cleanUp();
    }

    protected override void OnCreated()
    {
        game = ServiceLocator.Get<DancingManager>(showError: true)!;
        place = Find<UiRect>()!;
    }

    protected override void OnEnabled() => (t, ended) = (0, false);

    protected override void OnFrame()
    {
        t += Time.Delta;
        var part = t * game.globalSpeedMultiplier / game.symbolAppearingSpeed;
        if (part >= 1)
            Failure();
        else if (!ended)
            currentSymbolState = place.anchoredPosition.Y < game.SymbolAcceptancePoint.anchoredPosition.Y ? DancingSymbol.None : symbol;
        if (part < 1 || !ended)
            Move(part);
    }

    void End()
    {
        (ended, currentSymbolState) = (true, DancingSymbol.None);
        game.activeSymbolObjects.Remove(this);
        Invoke(Cleanup, SecondsToFade);
    }

    void Move(float part)
    {
        part = Math.Clamp(part, 0, 1);
        place.anchoredPosition = new Vector2(xOffset, 0)
            + Vector2.Lerp(game.SymbolSpawningPoint.anchoredPosition, game.SymbolEndingPoint.anchoredPosition, part);
        Transform.LocalScale = Vector3.One * Maths.Lerp(1, targetScale, part);
    }
}
