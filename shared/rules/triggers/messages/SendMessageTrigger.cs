namespace OskelShared.Package.Rules;

/// <summary>Sends a message to the players of a battle.</summary>
public abstract class SendMessageTrigger : Trigger
{
    /// <summary>To everybody in the battle, or only to the character that the trigger is fired for.</summary>
    public bool Broadcast = true;

    /// <summary>The points and the enemy's end, for an objective's status message.</summary>
    [DynamicContext] public IValue? MissionPoints;
    [DynamicContext] public IValue? EnemyExploded;

    protected void SendMessage<Tmessage>(ICharacterContext? addressee, Tmessage message) where Tmessage : BaseJsonObject =>
        Deliver(addressee, message, Broadcast);

    /// <summary>Sends the message without waiting. Nothing is broadcast for a character without a battle.</summary>
    internal static void Deliver<Tmessage>(ICharacterContext? addressee, Tmessage message, bool broadcast) where Tmessage : BaseJsonObject
    {
        if (broadcast)
            addressee!.GameContext?.BroadcastMessage(message);
        else
            addressee!.SendMessage(message).Forget();
    }
}
