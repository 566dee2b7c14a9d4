/*
 * Works out how much of a catalogue item the player receives. Initialize stores the item, optional
 * amount settings and a skill; until then the amount is 0. Subclasses can replace both the storing
 * and the calculation.
 */
namespace App.Quests;

/// <summary>Something to receive that exists only in a catalogue.</summary>
public abstract class CollectableLootItemSettingsBase : ICollectableItem
{
    protected LootItemSettingsItem? m_LootItemSettingsItem;
    protected AmountSettings? m_AmountSettings;

    /// <summary>The hero's skill that raises the amount; None for none.</summary>
    protected AttributeType m_AttributeType;

    public virtual string CollectResultMessage { get; set; } = "";

    /// <summary>
    /// Worked out anew at each read, so an item with a range may give another number every time;
    /// read it once and keep the result.
    /// </summary>
    public int Amount => GetAmount();

    public void Initialize(LootItemSettingsItem item, AmountSettings? amountSettings, AttributeType attributeType) =>
        Initialize_Internal(item, amountSettings, attributeType);

    protected virtual void Initialize_Internal(
        LootItemSettingsItem item, AmountSettings? amountSettings, AttributeType attributeType) =>
        (m_LootItemSettingsItem, m_AmountSettings, m_AttributeType) = (item, amountSettings, attributeType);

    public virtual int GetAmount()
    {
        // Amount settings go before the item's own amount or range, and only they are raised by
        // the skill.
        if (m_AmountSettings is { } settings)
            return m_AttributeType == AttributeType.None
                ? settings.Amount
                : SkillBonusProvider.GetResultWithSkillBonus(settings.Amount, m_AttributeType, isPercentual: true);
        return m_LootItemSettingsItem switch
        {
            null => 0,
            { hasRange: true } item => GetRandom(item.min, item.max),
            var item => item.amount,
        };
    }

    /// <summary>Both ends included.</summary>
    public int GetRandom(int min, int max) => Chance.Range(min, max + 1);
}
