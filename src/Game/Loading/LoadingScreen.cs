namespace App.Core;

/// <summary>Covers every change of scene with the guide and a bar. There is one, and it outlives the scenes.</summary>
public sealed class LoadingScreen : Component
{
    public Image? imageProgress;
    public Label? textProgress;
    public PlayersGuideControl? guideControl;
    public AudioClip? progressSound, finishedSound;

    readonly DurationTimer waitTimer = new();
    AudioSource? audioSource;
    float progress;

    public static LoadingScreen? Instance { get; private set; }

    public bool IsShown => Object.Active;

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
        Instance = this;
        Object.KeepAcrossScenes();
        audioSource = Find<AudioSource>();
        guideControl.OrNull()?.Initialize();
    }

    protected override void OnFrame()
    {
        if (waitTimer.Done())
        {
            SetProgress(1);
            waitTimer.Stop();
            PlaySound(finishedSound);
        }
        if (!waitTimer.Running() && progress == 1 && !(audioSource.Exists() && audioSource.IsPlaying))
            Hide();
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
