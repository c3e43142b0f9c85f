#include "features/competitions/panel/TournamentBoardScroll.hpp"

#include "engine/ui/Fades.hpp"

#include <algorithm>

namespace Features::Competitions {

using namespace engine;

void TournamentBoardScroll::OnEnabled() {
    SimpleScrollBase::OnEnabled();
    _scrolled = _list->Moved.Subscribe([this](Vector2) { PlacePlayer(); });
}

void TournamentBoardScroll::OnDisabled() {
    _scrolled = {};
    SimpleScrollBase::OnDisabled();
}

void TournamentBoardScroll::Show(std::vector<TournamentRow> rows) {
    SetRuntimeService(_context);
    Initialize(std::move(rows), 0);
    double delay = 0;
    for (const auto& row : Items())
        FadeTo(*row->Get<CanvasGroup>(), 1, 0.2).SetFrom(0).SetDelay(delay += 0.04).LinkTo(row->Holder());
    ShowPlayer();
}

void TournamentBoardScroll::Update(std::vector<TournamentRow> rows) {
    UpdateInitialized(std::move(rows));
    ShowPlayer();
}

void TournamentBoardScroll::ShowPlayer() {
    for (const TournamentRow& row : Data)
        if (row.Member.IsPlayer)
            _tournamentBoardMemberView->Show(row);
    PlacePlayer();
}

void TournamentBoardScroll::PlacePlayer() {
    const auto player = std::ranges::find_if(Data, [](const auto& row) { return row.Member.IsPlayer; });
    const std::vector<Vector2> places = Anchors();
    const auto index = std::size_t(player - Data.begin());
    SceneObject& copy = _tournamentBoardMemberView->Holder();
    if (!IsScrollable() || index >= places.size())
        return copy.SetActive(false);
    const float top = places[index].y + _list->Content()->AnchoredPosition().y; // below the list's upper edge
    const float lowest = copy.Rect()->Size().y - _list->GetRect().Size().y;
    copy.SetActive(top > 0 || top < lowest);
    copy.Rect()->SetPosition((top > 0 ? _topAnchor : _bottomAnchor)->Position());
}

}
