namespace App.Quests;

/// <summary>What is seen and heard when boxes and the things in them come and go.</summary>
public sealed class LootSystemEffectSetting : Asset
{
    public RarityEffect[] rarityEffects = [];

    public RarityEffect? this[RarityType rarity] => Array.Find(rarityEffects, entry => entry.rarity == rarity);
}

public sealed class RarityEffect
{
    public RarityType rarity;
    public ActionEffect[] actionEffects = [];

    public ActionEffect? this[string actionType] => Array.Find(actionEffects, entry => entry.actionType == actionType);
}

/// <summary>One after the other.</summary>
public sealed class ActionEffect
{
    /// <summary>The name of the action in lower case.</summary>
    public string actionType = "";

    /// <summary>Seconds after the last of them.</summary>
    public float delayAfter;
    public Effect[] effects = [];

    public sealed class Effect
    {
        public bool isDisabled;
        public ParticleSystem? particle;
        public Vector3 particleLocalPosition;
        public AudioClip? clip;

        /// <summary>Seconds until the next one.</summary>
        public float delayAfter;
    }
}
