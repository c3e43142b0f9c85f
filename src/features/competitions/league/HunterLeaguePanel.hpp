/*
 * Holds the parts of the league's window that its presenter fills and listens to. The panel has no
 * logic: an index into the quest rows or offer places is also the number of a slot in the service.
 */
#pragma once

#include "engine/templates/Templates.hpp"
#include "features/competitions/league/HunterLeaguePurchaseView.hpp"
#include "features/competitions/league/HunterLeagueShopItemView.hpp"
#include "features/progression/achievements/AchievementQuestRowMonoComponent.hpp"
#include "ui/panels/PanelBase.hpp"

namespace Features::Competitions {

// Quests bring points, and the stall takes them.
class HunterLeaguePanel final : public Ui::PanelBase {
public:
    engine::Ref<engine::Text> Points;
    engine::Ref<engine::Transform> PointsTarget; // where claimed points fly to
    std::vector<engine::Ref<Progression::AchievementQuestRowMonoComponent>> Quests;
    engine::TemplateHandle Offer;
    // The presenter needs one for each of the service's two offer slots.
    std::vector<engine::Ref<engine::SceneObject>> OfferPlaces;
    engine::Ref<HunterLeaguePurchaseView> Purchase;

private:
    BOOST_DESCRIBE_CLASS(HunterLeaguePanel, (), (Points, PointsTarget, Quests, Offer, OfferPlaces, Purchase),
                         (), ())
};

}
