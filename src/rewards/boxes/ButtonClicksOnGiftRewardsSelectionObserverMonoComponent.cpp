/*
 * Listens to the buttons of a group of chests and, on a tap, hides the other lists that are open.
 */
#include "rewards/boxes/ButtonClicksOnGiftRewardsSelectionObserverMonoComponent.hpp"

#include "rewards/boxes/ChestActorClicksObserverMonoComponent.hpp"

namespace Rewards {

using namespace engine;
using Foundation::Actor;

void ButtonClicksOnGiftRewardsSelectionObserverMonoComponent::Initialize(std::vector<Ref<Actor>> actors) {
    _chestActors = std::move(actors);
    // Drops the earlier subscriptions, since a second Initialize would otherwise handle each tap
    // twice.
    _clicks.Clear();
    for (const Ref<Actor>& actor : _chestActors)
        _clicks +=
            actor->ResolveMonoComponent<Button>()->Clicked.Subscribe([this, actor] { OnButtonClick(actor); });
}

void ButtonClicksOnGiftRewardsSelectionObserverMonoComponent::OnButtonClick(const Ref<Actor>& actor) {
    for (const Ref<Actor>& other : _chestActors) {
        // The tapped chest is left out because its own click observer opens or closes it.
        if (!other || other == actor)
            continue;
        const auto list = other->ResolveMonoComponent<ChestActorClicksObserverMonoComponent>();
        if (list->Opened)
            list->Hide();
    }
}

}
