#include "presentation/flights/EventCardFlyingEffect.hpp"

namespace Presentation {

using namespace engine;

Task<> EventCardFlyingEffect::PlayMoveToPanel(Vector3 from, Vector3 to, float duration,
                                              std::function<void()> onComplete, CancellationToken token) {
    const GrowingFlight flight{.Time = duration,
                               .FirstScale = 1.45f,
                               .TopScale = 1.7f,
                               .LastScale = 0.85f,
                               .TimeToTop = 0.15 * duration,
                               .TimeFromTop = 0.85 * duration};
    co_await _cards->Fly(from, to, flight, token);
    _soundsService->PlayAudio(SoundsGroupName::BuildingMeta, AudioClipName::BuildMetaMoveCrown,
                              SoundType::Sound);
    if (onComplete)
        onComplete();
}

}
