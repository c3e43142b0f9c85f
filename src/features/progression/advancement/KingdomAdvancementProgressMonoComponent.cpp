#include "features/progression/advancement/KingdomAdvancementProgressMonoComponent.hpp"

namespace Features::Progression {

void KingdomAdvancementProgressMonoComponent::OnCreated() {
    _bar = Ui::FillBarHorizontal(_fillBar);
    _bar.Initialize();
}

void KingdomAdvancementProgressMonoComponent::ShowCard(const KingdomAdvancementCardData& card) {
    _cardIcon->SetSprite(_configuration->Looks.at(card.Type).Icon);
    _bonus->Show(card);
}

void KingdomAdvancementProgressMonoComponent::ShowComplete() {
    for (const auto& number : {_crowns, _goal})
        number->Holder().SetActive(false);
    _complete->SetActive(true);
    _bonus->Holder().SetActive(false); // it is paid
    FillBar(1, 0);
}

}
