#pragma once

#include "features/dialogues/IDialogueSystemService.hpp"
#include "features/kingdom/build/BuildMetaGameLoopState.hpp"
#include "presentation/tutorial/ITutorialFactory.hpp"

namespace Features::Kingdom {

// A new player's first visit: a hand shows him how a building grows, then the way to the table.
class BuildMetaTutorialGameLoopState final : public BuildMetaGameLoopState {
public:
    engine::Task<> Enter(engine::CancellationToken token) override;
    engine::Task<> Exit(engine::CancellationToken token) override;

private:
    engine::Task<> Guide(engine::CancellationToken token);
    engine::Task<> Say(Presentation::StageId stageId, engine::CancellationToken token);
    engine::Task<> ShowBuilding(engine::Ref<TargetElement> target, engine::CancellationToken token);
    engine::Task<> ShowWayHome(engine::CancellationToken token);
    // Menu and shields mean nothing to him yet.
    void SetCountersShown(bool areShown) const;
    void PointAt(const engine::Transform& place, engine::Vector2 distance = {});
    void HideHand();

    engine::Ref<Foundation::Actor> _hand;
    engine::Inject<Presentation::ITutorialFactory> _tutorialFactory;
    engine::Inject<Dialogues::IDialogueSystemService> _dialogueService;
};

}
