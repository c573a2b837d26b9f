namespace Trailvex.Client.Run;

public partial class LocalSimConfig
{
    /// <summary>A participant of a simulated run.</summary>
    public abstract class Player
    {
        public abstract string TitleID { get; }
        public abstract string DisplayName { get; }
        public abstract Gear? Gear { get; }
        public abstract int GearLevel { get; }
        public virtual Role? Role => Gear?.Role;

        /// <summary>The player's character in a battle, with gear of the first level.</summary>
        public virtual IPlayerContext CreateNewContext(bool isLocal, IGameContext gameCtx)
        {
            var player = new PlayerContext(TitleID, isLocal);
            player.Equipment = [Gear!.CreateNewContext(player, 1)];
            return player;
        }

        public virtual FrameTask LoadCachedAssetReferencesAsync() => FrameTask.CompletedTask;
        public virtual FrameTask ReleaseCachedAssetReferencesAsync() => FrameTask.CompletedTask;

        /// <summary>The player's details as sent to the other players.</summary>
        public PlayerDetail CreatePlayerDetail() => new()
        {
            TitleId = TitleID,
            DisplayName = DisplayName,
            GearId = Gear?.Id,
            RoleId = Role?.Id,
            Pace = RunPace.Normal,
            Nickname = new(),
        };
    }
}
