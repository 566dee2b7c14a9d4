using Content.Journeys;
using static Content.Hud.ActionKeys;

namespace Content.Yard.Range;

/// <summary>The hero at the range, with eyes and controls of his own, asleep until the player leaves the cart.</summary>
static class OnFoot
{
    public static SceneObject Build()
    {
        var hero = Visit.Hero(RangeScenery.Stand, 180);
        // No shop sells it, and no other place lends it.
        hero.Find<ShotController>()!.gunType = GunType.Beam;
        var walking = new SceneObject("On foot")
        {
            Active = false, Children = { hero, Visit.Eye(), Controls(), PowerTrial.Build(hero) },
        };
        return new("Players") { Components = { new PlayerChange { walking = walking, hero = hero } }, Children = { walking } };
    }

    static SceneObject Controls()
    {
        var controls = Resources.Load<SceneObject>("Hud/WalkControls")!.Copy();
        controls.Children.Add(
            UpperRow(Key("Aim", "Aim"), Key("Grenade", "Bomb"), Key("SwitchGrenade", "FireBottle"),
                Key("SwitchWeapon", "Pistol").With(new WeaponWheel()),
                Key("StickRocket", "Rocket"), Key("LaunchStickyRockets", "Fire")));
        return controls;
    }

    /// <summary>First in the scene: everybody asks for them.</summary>
    public static SceneObject Services() => new("Services")
    {
        Components =
        {
            new ConfigContainer { gameConfig = Resources.Load<GameConfigAsset>("Editions/Practice")! },
            new SettingsContainer { settings = [Resources.Load<DogSettings>("Settings/DogSettings")] }, new SaveEntities(),
            new CollectServices(),
            new SmartPooler(), new EffectsManager(), SceneServices.Petrification, new AddressableAssetsManager(),
            new FragmentableObjectCache(),
            new QualitySchemeManager { schemes = Resources.Load<QualitySchemes>("Settings/QualitySchemes")! }, new VehiclesManager(),
        },
    };

    /// <summary>Practice keeps a progress of its own, with all weapons in it.</summary>
    [Asset("Editions/Practice")]
    static GameConfigAsset Practice() => new()
    {
        title = GameTitle.Lirrowe, titleName = "Practice",
        weapons = new() { weapons = [.. SettingsManager.WeaponSettings.Items.Select(weapon => new WeaponPresetData(weapon.id))] },
    };
}
