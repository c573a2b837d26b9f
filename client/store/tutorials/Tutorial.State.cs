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

        /// <summary>Whether to frame <see cref="HightlightObject"/>. If not, the whole screen is blocked.</summary>
        public bool ShouldHighlightObject;

        /// <summary>Whether to show the highlight rings on the framed object even when a tap anywhere advances.</summary>
        public bool HighlightFocusObject;

        /// <summary>The path of the object to frame, such as "child/grandchild", from the view of the main stack's top panel.</summary>
        public string? HightlightObject;

        /// <summary>Whether the object's parent has a layout group of type <see cref="Layout"/>, to be rebuilt before the object is measured.</summary>
        public bool IsHighlightInLayoutGroup;

        public LayoutType Layout;

        /// <summary>The margin between the object and its frame.</summary>
        public float Padding;

        public Progression ProgressionMethod;

        /// <summary>Whether the framed control opens another screen. On the last state, that screen's tutorial takes over.</summary>
        public bool PushesPanel;

        /// <summary>In seconds, for <see cref="Progression.AdvanceAfterTime"/>.</summary>
        public double TimeUntilAdvancement;

        /// <summary>Whether only a click on the framed button or toggle advances.</summary>
        public bool WaitsForControl => ProgressionMethod is Progression.ClickButton or Progression.ClickToggle;

        /// <summary>Sets <see cref="TimeUntilAdvancement"/> to the length of the video.</summary>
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
