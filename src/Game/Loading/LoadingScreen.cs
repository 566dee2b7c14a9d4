namespace App.Core;

/// <summary>Covers every change of scene with the guide and a bar. There is one, and it outlives the scenes.</summary>
public sealed class LoadingScreen : Component
{
    /// <summary>They only find out what has to be made ready.</summary>
    const int FirstFrames = 3;

    /// <summary>A scene that is never filled doesn't keep the player out.</summary>
    const int MostFrames = 600;

    public Image? imageProgress;
    public Label? textProgress;
    public PlayersGuideControl? guideControl;
    public AudioClip? progressSound, finishedSound;

    static readonly Kept<LoadingScreen?> instance = new(() => null);

    readonly DurationTimer waitTimer = new();
    readonly List<IFirstFilling> fillings = [];
    AudioSource? audioSource;
    float progress;

    /// <summary>Since the new scene took over; -1 until then.</summary>
    int frames;

    public static LoadingScreen? Instance => instance.Value;

    public bool IsShown => Object.Active;

    /// <summary>Nobody sees the world: what would make a picture late can be done now.</summary>
    public static bool CoversWorld => Instance.OrNull()?.IsShown ?? false;

    /// <summary>False until the new scene may take over.</summary>
    public bool CanHide { get; set; }

    public float Progress
    {
        get => progress;
        set => SetProgress(value);
    }

    public void Show()
    {
        SetProgress(0);
        Object.Active = true;
        guideControl.OrNull()?.Show(shuffle: true);
        CanHide = false;
        frames = -1;
    }

    public void Hide()
    {
        if (!CanHide)
            return;
        Object.Active = false;
        guideControl.OrNull()?.Hide();
    }

    /// <summary>After so many seconds the bar is full and the screen says goodbye.</summary>
    public void Wait(float seconds) => waitTimer.Run(seconds);

    protected override void OnCreated()
    {
        if (Instance.Exists())
        {
            Object.Destroy();
            return;
        }
        instance.Value = this;
        Object.KeepAcrossScenes();
        audioSource = Find<AudioSource>();
        guideControl.OrNull()?.Initialize();
        SceneLoader.SceneLoaded += OnSceneLoaded;
    }

    protected override void OnDestroyed() => SceneLoader.SceneLoaded -= OnSceneLoaded;

    protected override void OnFrame()
    {
        if (frames >= 0)
            frames++;
        if (waitTimer.Done())
        {
            SetProgress(1);
            waitTimer.Stop();
            PlaySound(finishedSound);
        }
        var isSceneDrawn = frames > FirstFrames && RenderStatistics.Unready == 0;
        if (isSceneDrawn && IsSceneFilled() && !waitTimer.Running() && progress == 1 && !(audioSource.Exists() && audioSource.IsPlaying))
            Hide();
    }

    void OnSceneLoaded(SceneInfo scene)
    {
        frames = 0;
        fillings.Clear();
        fillings.AddRange(World.FindAll<IFirstFilling>());
    }

    bool IsSceneFilled()
    {
        if (frames < MostFrames)
            foreach (var filling in fillings)
                if (filling.Exists() && !filling.IsFilled)
                    return false;
        fillings.Clear();
        return true;
    }

    void SetProgress(float value)
    {
        if (value != progress)
            PlaySound(progressSound);
        progress = Math.Clamp(value, 0, 1);
        if (imageProgress.Exists())
            imageProgress.fillAmount = progress;
        if (textProgress.Exists())
            textProgress.text = progress.ToString("P0");
    }

    /// <summary>Cuts off what plays already.</summary>
    void PlaySound(AudioClip? clip)
    {
        if (clip is null || !audioSource.Exists())
            return;
        audioSource.clip = clip;
        audioSource.Play();
    }
}
