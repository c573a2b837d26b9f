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
