/*
 * Puts the dancing game together as one tree of scene objects. Build first makes the parts that
 * several others share, such as the audio sources, the song library and the DancingManager, and
 * then the screens, whose builders write their own pieces back into those parts. The rhythm
 * detector listens to a muted source, and each beat it reports has the manager create a symbol.
 * The manager has to exist before the screens, the sounds and the symbol cache are built, because
 * they fill in or read its fields.
 */
using App.Dancing;
using App.GUI;
using Content.Effects;
using Content.Money;
using Content.Places.Club.Songs;
using Content.Ui;
using static Content.Ui.UiKit;

namespace Content.Places.Club.Dance;

/// <summary>Everything of the dancing game but the place and the hero: its rules, music, songs and screens.</summary>
static class DanceGame
{
    const int SymbolsOfKind = 20;

    public static SceneObject Build()
    {
        var tune = Resources.Load<AudioClip>("Club/MeteorShower")!;
        // Recording it for the first time takes longer than coming in.
        tune.Prepare();
        // Beat sits on the same object as the music, and the manager later takes this object's
        // AudioSource as its main one, so house music and game share one source.
        var music = HouseMusic.Build("Music", new() { clip = tune, priority = 0 }, isNeeded: true).With(new Beat());
        // The muted source goes to the rhythm detector, to the manager as its hidden source and
        // onto the object Silent track. It has to stay one instance, or the detector would listen
        // to something other than the manager's hidden source.
        var (silent, sway, points) = (new AudioSource { mute = true, priority = 0 }, new SwayInTime(), DancePlaces.CameraPoints());
        var (rhythm, library) = (new RhythmDetector { audioSource = silent, cameraMovement = sway }, new DropboxMusicManager
        {
            lockedSongTextColor = UiStyle.FaintText, normalSongTextColor = UiStyle.Text, finishedSongTextColor = UiStyle.Primary,
            notDownloadedSongTextColor = UiStyle.FaintText,
        });
        var (explorer, panels) = (new DropboxFileExplorer
        {
            downloadingSongTextID = 11701, downloadingSongTextPercentageID = 11702, successfullDownloadTextID = 11703,
            failedDownloadTextID = 11704, alreadyDownloadSongTextID = 11705, unplayableSongTextID = 11707,
        }, new BasePanelManager());
        var game = new DancingManager
        {
            mainAudioSource = music.Find<AudioSource>()!, hiddenAudioSource = silent, genericDanceMusic = tune,
            playerDancingAnimationController = Resources.Load<AnimatorController>("Animators/Dancer")!,
            dropboxMusicManager = library, symbolTemplates = DanceScreen.Symbols(), symbolAppearingSpeed = 5.55f,
            // Percent of the points, of which a symbol brings more the fewer are missed before it. Most songs bring a star to whoever hits
            // 75 of 100 symbols, two with 85 and three with 95.
            OneStar_SymbolsPercentageCount = 20, TwoStar_SymbolsPercentageCount = 31, ThreeStar_SymbolsPercentageCount = 50,
            OneStar_Money = Economy.Dance[0], TwoStar_Money = Economy.Dance[1], ThreeStar_Money = Economy.Dance[2],
        };
        rhythm.Beat.Add(game.CreateRandomSymbol);

        // Both builders also write into what they are given: SongScreen sets the explorer's list,
        // rows and view, DanceScreen the manager's view and the three points on a symbol's way.
        var screens = Screen("Dance panels", SongScreen.Build(explorer, library), DanceScreen.Build(game)).With(panels)
            .NeedsUpright(width: 800);
        screens.Find<Canvas>()!.sortOrder = 10;
        return new("Dancing game")
        {
            Components =
            {
                game, library, explorer, new SongFolder(), new DancingGamePlayerDecorator(),
                new DancingUITransitionsManager { m_panelManager = panels },
                new DancingCameraManager
                {
                    cameraPoints = [.. points.Select(static point => point.Transform)], cameraLookAtYoffset = DancePlaces.Look,
                },
                new CacheManager
                {
                    types = [.. game.symbolTemplates.Select(static symbol =>
                        new CachedType { template = symbol, cacheSize = SymbolsOfKind, isCanvas = true })],
                },
            },
            Children =
            {
                points,
                DancePlaces.Overview(new SceneObject("Eye")
                {
                    Tag = Tags.MainCamera, Components = { new Camera { leastAspect = 1 }, new AudioListener(), sway },
                }.Coloured()),
                music, new SceneObject("Silent track") { Components = { silent, rhythm } }, Sounds(game), Enter(), screens,
                DanceDialogs.Build(game, Sound("Cheer"), Sound("BigCheer")),
            },
        };
    }

    static SceneObject Enter()
    {
        // Stands 60 above the bottom edge. On an upright screen it narrows from 900 to 580 and
        // grows from 40 to 70, which leaves room for a second line and is why the label wraps.
        var hint = Floating("", UiStyle.BodySize).Saying(11740).Sized(900, 40).At(0.5f, 0, 0, 60)
            .Upright(static hint => hint.Sized(580, 70));
        hint.Find<Label>()!.wraps = true;
        return Screen("Enter", hint).With(new DancingMiniGameEnterView());
    }

    /// <summary>
    /// An assignment yields the object assigned, so each source lands in the game's field and among
    /// the components as one instance. The coin clip lies outside the folder that Sound reads and
    /// is loaded by its full path.
    /// </summary>
    static SceneObject Sounds(DancingManager game) => new("Sounds of the game")
    {
        Components =
        {
            (game.acceptSoundEffect = Source("Hit")), (game.failSoundEffect = Source("Miss")),
            (game.purchaseSoundEffect = new() { clip = Resources.Load<AudioClip>("Sounds/Interface/Coin") }),
            (game.winSound = Source("Won")), (game.comboUpSound = Source("ComboUp")), (game.starsSound = Source("Star")),
            (game.gameOverSound = Source("Over")), (game.areYouReadySound = Source("Ready")),
        },
    };

    static AudioSource Source(string name) => new() { clip = Sound(name) };

    static AudioClip Sound(string name) => Resources.Load<AudioClip>("Sounds/Dancing/" + name)!;
}
