using App.Player.PlayerDecorators;

namespace App.Dancing;

public sealed class DancingGamePlayerDecorator : PlayerDecoratorBase;
