/*
 * Routes a reward by its currency type to the chips, the bank deposit or the player's cash. An
 * item comes in through Collect_Internal, which unwraps its reward, books it and then saves if
 * asked. A type without a case here books nothing.
 */
namespace App.Quests;

/// <summary>Books money and chips that the player receives.</summary>
public sealed class CurrencyCollectService(PlayerSaveEntity playerSaveEntity)
    : CollectServiceBase<ICollectableCurrency>(playerSaveEntity)
{
    readonly CurrencyManager m_CurrencyManager = new(playerSaveEntity);

    /// <summary>
    /// For a reward that comes without an item; it does not call Save, so that is left to the
    /// caller.
    /// </summary>
    public void Collect(RewardBaseData reward)
    {
        switch (reward.currencyType)
        {
            case CurrencyType.RouletteMoney or CurrencyType.BlackJackMoney:
                m_CurrencyManager.Add(reward.currencyType, reward.money);
                break;
            case CurrencyType.GameDepositMoney:
                PlayerSaveEntity.bankDeposit = PlayerSaveEntity.bankDeposit.PlusSaturated(reward.money);
                ServiceLocator.SendMessage(
                    MessageID.GUI.ShowText, this, reward.currencyType.GetPlusFormat(reward.money));
                break;
            case CurrencyType.GameMoney:
                // Saving is switched off here because Collect_Internal saves once after booking,
                // and only if asked.
                PlayerSaveEntity.Earn(reward.money, autoSave: false);
                break;
        }
    }

    protected override void Collect_Internal(ICollectableCurrency item, bool isSaveEntity)
    {
        Collect(item.RewardBaseData);
        Save(isSaveEntity);
    }
}
