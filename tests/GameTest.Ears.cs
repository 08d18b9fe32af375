/*
 * Checks that voices do not talk over each other. Ears subscribes to the updates when it is
 * created and looks at the playing voices at each one. It gathers overlaps until
 * AssertOneVoiceAtATime reports them, and listens until it is disposed.
 */
namespace Tests;

public abstract partial class GameTest
{
    /// <summary>Listens to the voices from its creation on, and notes which of them are heard at once.</summary>
    protected sealed class Ears : IDisposable
    {
        /// <summary>A stopped clip fades out for a tenth of a second.</summary>
        private const int FramesOfFading = 6;

        /// <summary>
        /// Counts, for each voice, the updates in which another sounded too. The count is a total:
        /// it does not start again after a pause.
        /// </summary>
        private readonly Dictionary<Voice, int> _framesTogether = [];
        private readonly List<string> _overlaps = [];
        private readonly IDisposable _listening;
        private bool _hasHeard;

        public Ears() => _listening = Observable.EveryUpdate().Subscribe(_ => Hear());

        public void AssertOneVoiceAtATime()
        {
            Assert.True(_hasHeard, "Nobody has spoken.");
            Assert.True(_overlaps.Count == 0, string.Join('\n', _overlaps));
        }

        public void Dispose() => _listening.Dispose();

        private void Hear()
        {
            var speaking = Scenes.FindAll<AudioSource>()
                .Where(static source => source.Group == AudioGroup.Voices)
                .SelectMany(static source => source.Voices, static (source, voice) => (Source: source, Voice: voice))
                .Where(static heard => !heard.Voice.HasEnded)
                .ToArray();
            // Set before the early return, so a lone voice counts as heard. Otherwise a silent
            // test would pass.
            _hasHeard |= speaking.Length > 0;
            if (speaking.Length < 2)
                return;

            // A voice is noted when its count reaches exactly 7, one more than fading takes, so a
            // longer overlap adds no further lines for it.
            foreach (var (_, voice) in speaking)
                if ((_framesTogether[voice] = _framesTogether.GetValueOrDefault(voice) + 1) == FramesOfFading + 1)
                    _overlaps.Add($"{Time.Unscaled:0.0} s: " + string.Join(" and ", speaking.Select(static heard => $"{heard.Voice.Clip.Name} of {heard.Source.Object.Path()}")));
        }
    }
}
