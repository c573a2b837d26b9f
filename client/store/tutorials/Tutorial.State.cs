namespace Trailvex.Client.Store;

public partial class Tutorial
{
    /// <summary>One step of a tutorial.</summary>
    public class State : IAuthoredCheck
    {
        private static readonly ILog log = LogManager.GetLogger(nameof(State));

        public bool ShowMessage;
        public TextLocation MessageLocation;
        public bool ShowVideo;
        public VideoClip? VideoClip;
        public SoundEvent? OnStartVideo;

        /// <summary>Posted when the state is left; it has to end the clip's sound, which the video player does not.</summary>
        public SoundEvent? OnStopVideo;

        public string Message = "";

        /// <summary>Frames <see cref="HightlightObject"/>; otherwise the whole screen is blocked.</summary>
        public bool ShouldHighlightObject;

        /// <summary>Animates the framed object also when a tap anywhere goes on.</summary>
        public bool HighlightFocusObject;

        /// <summary>A path of names, "child/grandchild", from the view of the main stack's top panel.</summary>
        public string? HightlightObject;

        /// <summary>The object's parent has a group of the kind <see cref="Layout"/>, which is rebuilt before the object is measured.</summary>
        public bool IsHighlightInLayoutGroup;

        public LayoutType Layout;

        /// <summary>The margin between the object and its frame.</summary>
        public float Padding;

        public Progression ProgressionMethod;

        /// <summary>The framed control opens another screen. On the last state, that screen's tutorial takes over.</summary>
        public bool PushesPanel;

        /// <summary>In seconds, for <see cref="Progression.AdvanceAfterTime"/>.</summary>
        public double TimeUntilAdvancement;

        /// <summary>Only a click on the framed button or toggle leads on.</summary>
        public bool WaitsForControl => ProgressionMethod is Progression.ClickButton or Progression.ClickToggle;

        /// <summary>Lets the state last as long as its video.</summary>
        public void SetTimeOfClip()
        {
            if (VideoClip == null)
                log.Warn("No clip set!");
            else
                TimeUntilAdvancement = VideoClip.Length;
        }

        public IEnumerable<string> Check()
        {
            if (ShouldHighlightObject && string.IsNullOrWhiteSpace(HightlightObject))
                yield return "string can't be null, empty, or just whitespace";
            if (WaitsForControl && !ShouldHighlightObject)
                yield return "To progress via clicking a button or toggle, you'll need to highlight an object too!";
        }

        /// <summary>How the player gets to the next step.</summary>
        public enum Progression
        {
            ClickAnywhere = 0,
            ClickButton = 1,
            AdvanceAfterTime = 2,
            ClickToggle = 3,
        }

        public enum TextLocation
        {
            Top = 0,
            Middle = 1,
            Bottom = 2,
        }

        public enum LayoutType
        {
            Vertical = 0,
            Horizontal = 1,
            Grid = 2,
        }
    }
}
