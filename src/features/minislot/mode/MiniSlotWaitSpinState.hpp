#pragma once

#include "engine/animation/Tween.hpp"
#include "features/minislot/mode/MiniSlotState.hpp"
#include "presentation/bets/BetNotice.hpp"
#include "presentation/tutorial/ITutorialFactory.hpp"
#include "presentation/tutorial/ITutorialService.hpp"

namespace Features::MiniSlot {

// The player spins, takes his win, chooses his bet or leaves.
class MiniSlotWaitSpinState : public MiniSlotState {
public:
    engine::Task<> Enter(engine::CancellationToken token) override;
    engine::Task<> Exit(engine::CancellationToken token) override;

protected:
    void PointAt(const engine::Transform& place, engine::SceneObject& root);
    void Teach(Presentation::StageId stage);

    engine::Subscriptions _subscriptions;

private:
    void OnSpin(const engine::CancellationToken& token);
    void ShowWhatIsMissing();
    void OnBet();
    void OnTakeWin(const engine::CancellationToken& token);

    engine::Ref<Foundation::Actor> _hand;
    engine::Tween _jump;
    engine::Inject<Presentation::BetNotice> _betNotice;
    engine::Inject<Presentation::ITutorialFactory> _tutorialFactory;
    engine::Inject<Presentation::ITutorialService> _tutorialService;
};

}
