/*
 * Assembles the scene root that fighting needs: the resolver of hits, the container of weapon
 * templates, the factory for ammunition, the simulator, the crosshair and the aim point. Build
 * loads the catalogues that FightMovements and Armoury provide. The private methods make the
 * children and hand their components references to one another while everything is still at hand.
 */
using Content.Ui;
using static Content.Ui.UiKit;

namespace Content.Weapons;

/// <summary>What a scene needs so that people in it can fight and shoot: one root to add to its list.</summary>
static class FightServices
{
    /// <summary>Above the middle of the screen, so that the hero doesn't hide what he aims at.</summary>
    public const float AimHeight = 30;

    [Template("Scenes/Fighting")]
    public static SceneObject Build()
    {
        var services = new SceneObject("Fighting")
        {
            Components =
            {
                new HitResolver { definitions = Resources.Load<FightMovementDefinitions>("Settings/FightMovements")! },
                new PrefabsContainer { gunPrefabs = Resources.Load<GunPrefabsAsset>("Settings/GunPrefabs")! },
                new CollectableGunLoadFactory(),
            },
            Children =
            {
                Simulator(), Crosshair(), new SceneObject("AimPoint") { Tag = Tags.VirtualTarget, Components = { new VirtualTarget() } }
            },
        };
        return services;
    }

    static SceneObject Crosshair()
    {
        var marker = UiKit.Picture("Aim", 34, Color.White);
        (marker.Tag, marker.Name) = (Tags.CrossHair, "Crosshair");
        // The component gets the image of its own object, so the picture must exist first; the
        // rope's mark works alike.
        marker.Components.Add(new AimMarker { image = marker.Find<Image>()! });
        var rope = UiKit.Picture("Rope", 30, Palette.Gold);
        rope.Components.Add(new RopeMark { image = rope.Find<Image>()! });
        // Only the marker is raised by AimHeight. The result of Mark goes to the overlay as a
        // template and is not itself a child of the screen.
        return HudScreen("Aim", rope, marker.At(0.5f, 0.5f, 0, AimHeight)).With(new GunOverlay { template = Mark() }).With(new HeroSight());
    }

    static GunMark Mark()
    {
        var (picture, words) = (UiKit.Picture("Aim", 34), Floating("", 14).Sized(200, 30).At(0.5f, 0.5f, 140));
        // Aligned to the left, so that longer words grow away from the picture and their beginning
        // stays in place.
        words.Find<Label>()!.alignment = new(0, 0.5f);
        picture.Children.Add(words);
        // Returns the component and not the object, since GunOverlay takes its template as a
        // GunMark.
        return picture.With(new GunMark { image = picture.Find<Image>()!, words = words.Find<Label>()! }).Find<GunMark>()!;
    }

    /// <summary>The figures are bones without a skin.</summary>
    static SceneObject Simulator()
    {
        // Kept in variables because each is used twice: as a child of the simulator and as the
        // source of a reference in its component. Calling Figure again for the reference would
        // bind an animator outside the scene.
        var (attacker, victim, anchor) = (Figure("Attacker"), Figure("Victim"), new SceneObject("Anchor"));
        return new("Simulator")
        {
            Components =
            {
                new AnimationSimulator
                {
                    animator = attacker.Find<Animator>()!, victimAnimator = victim.Find<Animator>()!, cameraAnchor = anchor.Transform
                },
            },
            Children = { attacker, victim, anchor },
        };
    }

    /// <summary>
    /// Inactive from the start, so the figures do nothing until they are switched on.
    /// </summary>
    static SceneObject Figure(string name) => new(name)
    {
        Active = false,
        Components = { new Animator { controller = Resources.Load<AnimatorController>("Animators/Figure") }, new SimulatedCharacter() },
    };
}
