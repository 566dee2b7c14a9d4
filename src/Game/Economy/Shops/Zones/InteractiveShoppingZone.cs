namespace App.Shop;

/// <summary>A place where the player can buy or begin something; an effect marks it while he is not too far away.</summary>
public class InteractiveShoppingZone : InteractiveObject
{
    public GameplayEffect? effectPrefab;

    /// <summary>Metres between the hero and the zone up to which the effect is shown.</summary>
    public float effectDistance = 100;

    PlayerModel? player;
    EffectsManager? effectsManager;
    GameplayEffect? effect;

    protected override void OnCreated() => Initialize();

    protected override void OnInitialized()
    {
        player = ServiceLocator.GetPlayerModel();
        effectsManager = ServiceLocator.Get<EffectsManager>();
        effectsManager.OrNull()?.AddSpare(effectPrefab);
    }

    protected override void OnUpdate()
    {
        if (IsInitialized)
            UpdateEffect();
    }

    protected override void OnDeinitialized() => HideEffect();

    protected override void OnDisabled() => HideEffect();

    void UpdateEffect()
    {
        var hero = player?.Transform;
        if (!hero.Exists())
            return;
        if (Vector3.Distance(Transform.Position, hero.Position) > effectDistance)
            HideEffect();
        else if (!effect.Exists())
        {
            effect = effectsManager.OrNull()?.GetEffect(effectPrefab);
            effect.OrNull()?.Activate(Transform.Position);
        }
    }

    protected void HideEffect()
    {
        effect.OrNull()?.Deactivate();
        effect = null;
    }
}
