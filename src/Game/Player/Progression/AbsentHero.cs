namespace App.RPG;

/// <summary>For places where one shops without the hero: his skills lower prices there, too, and what he spends teaches him.</summary>
public static class AbsentHero
{
    public static void Begin(PlayerSaveEntity save)
    {
        GameDataCache.Instance.InitializePlayerAttributesManager(WhatHeHasLearned(save));
        foreach (var message in (string[])[MessageID.Shop.ItemBought, MessageID.Shop.ItemUpgraded])
            ServiceLocator.SubscribeMessage(message, save, (_, price) =>
                ExperienceManager.Book(save, ExperienceManager.GetItemBoughtExperience((int)price!)));
    }

    static AttributesManager WhatHeHasLearned(PlayerSaveEntity save)
    {
        var attributes = new AttributesManager();
        attributes.Begin();
        foreach (var skill in save.skills)
            if (SettingsManager.SkillSettings[skill.SettingsID] is { } settings)
                attributes.Register(new Skill(settings, skill));
        return attributes;
    }
}
