namespace App.GUI.Controls;

/// <summary>Name, level and health of a dog, or the time until it is back. Fades when one does not look at the dog.</summary>
public sealed class DogHUDRadarItem : HUDRadarItem
{
    const float ClearestHealth = 0.6f;

    /// <summary>Metres from the middle of the hero's body at which a name behind him is gone, and from which on it is whole.</summary>
    const float Covered = 0.45f, Clear = 0.8f;

    /// <summary>Metres from his feet to where the picture is free above him.</summary>
    const float Tall = 2.1f;

    public Label textLevel = null!, textName = null!, textRevive = null!;

    /// <summary>Shown while the dog is dead.</summary>
    public SceneObject? reviveInfo;
    public ProgressBar progressBar = null!;
    public CanvasGroup? healthCanvasGroup;

    /// <summary>Degrees from the view at which the health and the whole marker are gone.</summary>
    public float healthMaxVisibleAngle = 15, maxVisibleAngle = 40;

    float lastHP = -1;
    int shownLevel, shownSeconds;

    public Dog? Dog { get; private set; }

    protected override void OnShow()
    {
        Dog = Owner as Dog;
        Refresh();
    }

    protected override void OnUpdate(float deltaTime, float angle)
    {
        Refresh();
        if (healthCanvasGroup.Exists())
            healthCanvasGroup.alpha = Math.Min(1 - Math.Min(healthMaxVisibleAngle, angle) / healthMaxVisibleAngle, ClearestHealth);
        Alpha = (1 - Math.Min(maxVisibleAngle, angle) / maxVisibleAngle) * BesideHero();
    }

    /// <summary>How much is to be seen of it: what is behind the hero isn't written on his back.</summary>
    float BesideHero()
    {
        if (ServiceLocator.GetPlayerModel().Transform.OrNull() is not { } hero || ServiceLocator.GetCamera().OrNull() is not { } camera
            || !Dog.Exists())
            return 1;
        var (eye, way) = (camera.Transform.Position, Dog.HUDPosition - camera.Transform.Position);
        var share = Maths.Flat(hero.Position - eye).Length() / Maths.Flat(way).Length();
        var aside = eye + way * share - hero.Position;
        return share > 1 || aside.Y < 0 || aside.Y > Tall ? 1 : Maths.InverseLerp(Covered, Clear, Maths.Flat(aside).Length());
    }

    void Refresh()
    {
        if (!Dog.Exists())
            return;
        if (shownLevel != Dog.Level)
        {
            shownLevel = Dog.Level;
            textLevel.text = shownLevel.ToString();
        }
        textName.text = Dog.DisplayName;
        var hp = Dog.Health.OrNull()?.GetCurrentHealth() ?? 0;
        if (hp != lastHP)
            progressBar.SetProgress(hp);
        lastHP = hp;
        progressBar.Object.Active = hp > 0;
        reviveInfo.SetActiveSafe(hp <= 0);
        if (hp <= 0)
            RefreshReviveTime(Dog.RemainingReviveTime);
    }

    void RefreshReviveTime(TimeSpan left)
    {
        if (left == TimeSpan.Zero || shownSeconds == (int)left.TotalSeconds)
            return;
        shownSeconds = (int)left.TotalSeconds;
        textRevive.text = ClockText.Padded(left);
    }
}
