/*
 * Plays a purchase in a bit over a second: the prize flies and grows in 0.25 seconds, stays for
 * 0.6 while the points count down, and shrinks in 0.2. One cancellation source covers all of it.
 */
#include "features/competitions/league/HunterLeaguePurchaseView.hpp"

#include "engine/animation/Motions.hpp"
#include "engine/tasks/Pace.hpp"
#include "engine/ui/Fades.hpp"

namespace Features::Competitions {

using namespace engine;

Task<> HunterLeaguePurchaseView::Play(Rewards::SharedReward prize, Vector3 stall, std::int64_t pointsBefore,
                                      std::int64_t points) {
    // The earlier showing has to stop first, or it would reach its end and hide the view during
    // this one.
    _moment.Cancel();
    _moment = CancellationSource::Linked({DestroyToken()});
    const CancellationToken token = _moment.Token();
    Holder().SetActive(true);
    for (const auto& earlier : _prizeRoot->Holder().Children())
        earlier->Destroy();
    _rewardsViewFactory->Spawn(std::move(prize), _prizeRoot->Holder(), "HunterLeague_Shop");

    const auto show = [text = _points](std::int64_t count) { text->SetText(std::to_string(count)); };
    show(pointsBefore);
    FadeTo(*_light, 1, 0.15).KillWith(token);
    MoveTo(*_prizeRoot, GetTransform().Position(), 0.25)
        .SetFrom(stall)
        .SetEase(Ease::OutSine)
        .KillWith(token);
    co_await ScaleTo(*_prizeRoot, 2.5f, 0.25).SetFrom(Vector3::All(0.8f)).SetEase(Ease::OutBack).Wait(token);
    CountTo(pointsBefore, points, 0.4, show).LinkTo(Holder()).KillWith(token);
    // The count takes 0.4 seconds of this, so the final total can be read for 0.2.
    co_await Pause(0.6, token);
    FadeTo(*_light, 0, 0.2).KillWith(token);
    co_await ScaleTo(*_prizeRoot, 0, 0.2).SetEase(Ease::InBack).Wait(token);
    Holder().SetActive(false);
}

}
