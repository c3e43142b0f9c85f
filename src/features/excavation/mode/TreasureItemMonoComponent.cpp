/*
 * Fills the view of one stage with its chest, rewards and number, and later switches its look as
 * the player moves on.
 */
#include "features/excavation/mode/TreasureItemMonoComponent.hpp"

#include "engine/animation/Motions.hpp"
#include "rewards/boxes/ChestActorRewardsFactoryMonoComponent.hpp"

#include <fmt/format.h>

namespace Features::Excavation {

using namespace engine;

void TreasureItemMonoComponent::Initialize(const StageData& stage, int number) {
    _chest->ResolveMonoComponent<Image>()->SetSprite(stage.Chest);
    _chest->ResolveMonoComponent<Rewards::ChestActorRewardsFactoryMonoComponent>()->SpawnRewards(
        stage.Rewards);
    _levelText->SetText(fmt::format("Level {}", number));
}

// A passed stage has a check mark in place of its chest; the selected one has another background
// and is larger. TreasureItemsMonoComponent never sets both flags for one item.
void TreasureItemMonoComponent::UpdateViews(bool isSelected, bool isPassed) {
    _background->SetSprite(isSelected ? _selected : _usual);
    _chest->Holder().SetActive(!isPassed);
    _checkMark->SetActive(isPassed);
    ScaleTo(GetTransform(), isSelected ? 1.12f : 1, 0.25).SetEase(Ease::OutBack);
}

}
