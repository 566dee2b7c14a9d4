using App.Player.PlayerDecorators;

namespace App.Minigames.HairDressing;

public sealed class HairDresserGamePlayerDecorator : PlayerDecoratorBase;
