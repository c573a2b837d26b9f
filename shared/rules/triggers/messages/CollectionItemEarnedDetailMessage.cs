namespace OskelShared.Package.Rules;

/// <summary>Announces that a player has collected an item. Does nothing for other characters.</summary>
public class CollectionItemEarnedDetailMessage : SendMessageTrigger, IFiredIn<ICharacterContext>
{
    protected internal override void Fire<C>(C context)
    {
        if (context is IPlayerContext player)
            SendMessage(player, new CollectionItemEarnedDetail { TitleId = player.TitleEntityId, RunDistance = (player as IRunner)?.RunDistance ?? 0 });
    }
}
