/*
 * Connects a chest's button to its list and records in Opened whether the list is showing.
 */
#include "rewards/boxes/ChestActorClicksObserverMonoComponent.hpp"

#include "rewards/boxes/ChestActorAnimationsMonoComponent.hpp"

namespace Rewards {

void ChestActorClicksObserverMonoComponent::OnStarted() {
    _click = _button->Clicked.Subscribe([this] { ButtonClick(); });
}

void ChestActorClicksObserverMonoComponent::Show() {
    _actor->ResolveMonoComponent<ChestActorAnimationsMonoComponent>()->Show();
    // Set at once, not when the fade ends, so a quick second tap already closes the list.
    Opened = true;
}

void ChestActorClicksObserverMonoComponent::Hide() {
    _actor->ResolveMonoComponent<ChestActorAnimationsMonoComponent>()->Hide();
    Opened = false;
}

}
