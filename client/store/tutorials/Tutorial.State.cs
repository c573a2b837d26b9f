using Trailvex.Client.Datastore;
using Trailvex.Client.Events;
using Trailvex.Client.Host;
using Trailvex.Client.Map;
using Trailvex.Client.Matchmaking;
using Trailvex.Client.Missions;
using Trailvex.Client.Player;
using Trailvex.Client.PlayerScreens;
using Trailvex.Client.Run;
using Trailvex.Client.RunScreens;
using Trailvex.Client.Screens;
using Trailvex.Client.Services;
using Trailvex.Client.Social;
using Trailvex.Client.UI;
using Trailvex.Client.Utility;

namespace Trailvex.Client.Store;

public partial class Tutorial
{
    /// <summary>One step of a tutorial.</summary>
    public class State
    {
        public string Message = "";
        public TextLocation MessageLocation;
        public Progression ProgressionMethod;

        /// <summary>In seconds, for a step that ends by itself.</summary>
        public double TimeUntilAdvancement;

        /// <summary>How the player gets to the next step.</summary>
        public enum Progression
        {
            ClickAnywhere = 0,
            AdvanceAfterTime = 2,
        }

        public enum TextLocation
        {
            Top = 0,
            Middle = 1,
            Bottom = 2,
        }
    }
}
