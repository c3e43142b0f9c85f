/*
 * Fills the picture and the name from one player, or switches its whole object off when the
 * pointer is null.
 */
#include "ui/components/VisualUIPlayerMonoComponent.hpp"

#include "logging/Log.hpp"

namespace Ui {

void VisualUIPlayerMonoComponent::Init(const Features::Raids::FakePlayer* player) {
    if (!player) {
        Log::BuildMeta::Warn("No exist player that destroy object");
        Holder().SetActive(false);
        return;
    }
    if (_icon)
        _icon->SetSprite(player->Icon);
    if (_name)
        _name->SetText(player->Name);
}

}
