namespace App.GUI;

/// <summary>What a dog can do now, and what a puppy of its breed can.</summary>
public sealed class DogStatsControl : Component
{
    public Label textLevel = null!, textHP = null!, textHPBase = null!, textDamage = null!, textDamageBase = null!;
    public ProgressBar sliderXP = null!;

    /// <summary>The bar belongs to it.</summary>
    public Label textXPLabel = null!;

    public string Level { get => textLevel.text; set => textLevel.text = value; }

    public string Health { get => textHP.text; set => textHP.text = value; }

    public string HealthBase { get => textHPBase.text; set => textHPBase.text = value; }

    public string Damage { get => textDamage.text; set => textDamage.text = value; }

    public string DamageBase { get => textDamageBase.text; set => textDamageBase.text = value; }

    /// <summary>0 to 1, on the way to the next level.</summary>
    public float Progress { set => sliderXP.SetProgress(value); }

    public bool ShowExp { get => textXPLabel.Object.Active; set => textXPLabel.Object.Active = value; }

    /// <summary>Only for whoever is no puppy any more.</summary>
    public bool ShowBase { set => textHPBase.Object.Active = textDamageBase.Object.Active = value; }
}
