using App.Minigames.HairDressing;

namespace Game.Tests.Places;

/// <summary>Somebody works from the first customer to the last word, without hurry.</summary>
public sealed class SalonRoundTests : GameTest
{
    /// <summary>Seconds on the way to the next chair, and for a haircut.</summary>
    const float Walk = 2, Haircut = 15;

    [Fact]
    public void Whoever_listens_to_his_customers_is_master_after_ten_to_fifteen_minutes()
    {
        SceneLoader.Load(SceneNames.HairdressingSaloonScene);
        while (!World.Find<ViewsManager>()!.CompareActiveViewType(PanelType.HairDressingCompletedGameResult) && Time.Now < 1200)
        {
            Play(Walk);
            if (World.FindAll<Customer>().Find(static one => one.IsWaiting && one.Chair is BarberChair).OrNull() is not { } customer)
                continue;
            customer.Interact();
            Play(Haircut);
            while (customer.ClothesManager.GetActiveItem(ClothesKind.Hair) is not HairDressingClothesItem { IsWeared: false } shown
                || shown.hairDefinition != customer.Requirement!.HairDefinition)
                customer.ClothesManager.MoveRight(ClothesKind.Hair);
            ServiceLocator.SendMessage(MessageID.InputSignal.ShopBuyClicked, null);
            Play(0.1f);
            World.Find<HairDressingResultView>()!.Ok!();
        }
        Assert.InRange(Time.Now, 600, 900);
        Assert.Empty(Log.Errors);
    }

    /// <summary>In the longest frames that there are.</summary>
    static void Play(float seconds)
    {
        for (var left = seconds; left > 0; left -= 0.1f)
            Loop.Frame(0.1f);
    }
}
